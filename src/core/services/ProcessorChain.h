#pragma once

#include <algorithm>
#include <vector>

namespace core {

template <class Request, class Response>
class ProcessorChain;

template <class Request, class Response>
class IProcessor {
 public:
  virtual ~IProcessor() = default;
  // Works on the response, and calls the chain again to go on with the next processor. Without that call the
  // chain ends here.
  virtual void DoProcess(const Request& request, Response& response,
                         ProcessorChain<Request, Response>& chain) = 0;
};

// Steps that answer a request together, in the order in which they were added.
template <class Request, class Response>
class ProcessorChain {
 public:
  using Processor = IProcessor<Request, Response>;

  ProcessorChain& AddProcessor(Processor& processor) {  // once, however often it is added
    if (std::find(_processors.begin(), _processors.end(), &processor) == _processors.end())
      _processors.push_back(&processor);
    return *this;
  }
  void DoProcess(const Request& request, Response& response) {
    if (_next < _processors.size()) _processors[_next++]->DoProcess(request, response, *this);
  }
  void Reset() { _next = 0; }  // so that it can run again
  void Release() {
    _processors.clear();
    _next = 0;
  }

 private:
  std::vector<Processor*> _processors;
  std::size_t _next = 0;
};

}  // namespace core
