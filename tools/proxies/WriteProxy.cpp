/*
 * Composes the C++ text of a proxy class for an interface that has been read, as one header and
 * one source file. Every method is declared in the header. An accessor gets its body there and
 * asks the service directly, while any other method gets a body in the source that hands the call
 * to Call, with a description of it. Nothing is written to disk here.
 */
#include "WriteProxy.h"

namespace proxies {
namespace {

// Whether a comma is needed is seen from the text so far, so print must not return an empty string
// for the first parameter.
template <class Print>
std::string Join(const std::vector<Parameter>& parameters, Print print) {
  std::string text;
  for (const Parameter& parameter : parameters) text += (text.empty() ? "" : ", ") + print(parameter);
  return text;
}

std::string Signature(const Method& method) {
  return method.Name + '(' +
         Join(method.Parameters, [](const Parameter& p) { return p.Type + ' ' + p.Name; }) + ')';
}

// An accessor can be passed on with empty brackets because the reader accepts const only on
// methods without parameters.
std::string Declare(const Method& method) {
  const std::string begin = "  " + method.Result + ' ' + Signature(method);
  return method.IsAccessor ? begin + " const override { return _service." + method.Name + "(); }\n"
                           : begin + " override;\n";
}

// For a method Add(int count) of IBag the body ends in "return Call(method, &IBag::Add, count);".
// Taking the address by name alone works because the reader refuses two methods of one name. The
// Operation is static, so it is built once, at the first call.
std::string Define(const Interface& service, const std::string& proxy, const Method& method) {
  const std::string names = Join(method.Parameters, [](const Parameter& p) { return '"' + p.Name + '"'; });
  const std::string arguments = Join(method.Parameters, [](const Parameter& p) { return p.Name; });
  return '\n' + method.Result + ' ' + proxy + "::" + Signature(method) +
         " {\n  static const Operation method{\"" + method.Name + "\", {" + names + "}, {" + method.Marks +
         "}};\n  return Call(method, &" + service.Name + "::" + method.Name +
         (arguments.empty() ? "" : ", " + arguments) + ");\n}\n";
}

}  // namespace

ProxyFiles WriteProxy(const Interface& service, const std::vector<std::string>& includes) {
  // Drops the first letter, whatever it is: ICraftService becomes CraftServiceProxy.
  const std::string name = service.Name.substr(1) + "Proxy";
  const std::string origin = "// Written by tools/proxies from " + service.Headers.front() +
                             ". Changes that are made here get lost.\n";
  const std::string open = "\nnamespace " + service.Space + " {\n";
  const std::string close = "\n}  // namespace " + service.Space + "\n";

  // The class stands inside the service's namespace. The leading :: keeps core from being looked
  // up there first.
  std::string header = origin + "#pragma once\n\n#include \"core/proxies/CallProxy.h\"\n#include \"" +
                       service.Headers.front() + "\"\n" + open + "\nclass " + name + " final : public " +
                       service.Name + ", private ::core::proxies::CallProxy<" + service.Name +
                       "> {\n public:\n  using CallProxy::CallProxy;\n\n";
  std::string source =
      origin + "#include \"proxies/" + name + ".h\"\n\n#include \"core/proxies/MarksOfCalls.h\"\n";
  // The includes must come before the namespace is opened, or their contents would be declared
  // inside it.
  for (const std::string& include : includes) source += "#include \"" + include + "\"\n";
  source += open + "\nusing engine::describe::Operation;\nusing namespace ::core::proxies::marks;\n";
  for (const Method& method : service.Methods) {
    header += Declare(method);
    if (!method.IsAccessor) source += Define(service, name, method);
  }
  return {name, header + "};\n" + close, source + close};
}

}  // namespace proxies
