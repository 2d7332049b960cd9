# call_proxy(TARGET game/items/ICraftService.h) writes the class CraftServiceProxy while building and adds it to the
# target. It implements the interface by passing each call on, and tells of it. Include it as
# "proxies/CraftServiceProxy.h".
#
# The header holds the interface of its own name, in which stand only
#
#   virtual Result Name(Type name, Type name) = 0;   announced, before the call and after it
#   virtual Value Name() const = 0;                  passed on silently
#
# and before a call maybe CALL_MARKS(...), which tells listeners what it means to them (core/proxies/MarksOfCalls.h). It
# may extend one interface of the same namespace. Names must differ. The build stops at anything else and says where.
#
# SHOWN_BY names headers with a function ToCallValue for arguments that have no description.

function(call_proxy target header)
  cmake_parse_arguments(PROXY "" "" "SHOWN_BY" ${ARGN})
  get_filename_component(interface ${header} NAME_WE)
  string(SUBSTRING ${interface} 1 -1 service)
  set(out ${CMAKE_CURRENT_BINARY_DIR}/${target}_proxies)
  set(files ${out}/proxies/${service}Proxy.h ${out}/proxies/${service}Proxy.cpp)
  add_custom_command(
    OUTPUT ${files}
    COMMAND proxies ${PROJECT_SOURCE_DIR}/src ${header} ${out} ${PROXY_SHOWN_BY}
    DEPENDS proxies ${PROJECT_SOURCE_DIR}/src/${header}
    DEPFILE ${out}/proxies/${service}Proxy.d  # names the interface that it extends, too
    COMMENT "Writing ${service}Proxy")
  target_sources(${target} PRIVATE ${files})
  target_include_directories(${target} PUBLIC ${out})
endfunction()
